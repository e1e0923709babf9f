package movil.norvanta.domicilios;

import com.facebook.react.modules.network.OkHttpClientProvider;
import java.io.IOException;
import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okhttp3.internal.http2.ErrorCode;
import okhttp3.internal.http2.StreamResetException;
import okio.BufferedSink;

/**
 * When a connection breaks before the answer, Android's HTTP client sends the request again by itself, though the
 * service may have carried it out: one tap puts two into the cart. It spares only what has a body that can't be read
 * twice, so each body says that of itself. What merely asks is repeated by the app.
 */
final class SendChangesOnce implements Interceptor {
  /** Holds for the clients that are made from now on. Without a cache, as the app wants no answer kept. */
  static void install() {
    OkHttpClientProvider.setOkHttpClientFactory(
        () ->
            OkHttpClientProvider.createClientBuilder()
                .addInterceptor(new SendChangesOnce())
                .build());
  }

  @Override
  public Response intercept(Chain chain) throws IOException {
    Request request = chain.request();
    String method = request.method();
    RequestBody body = request.body();
    if (body == null && method.equals("DELETE")) body = RequestBody.create(new byte[0]);
    if (body == null) return chain.proceed(request);
    Request change = request.newBuilder().method(method, new ReadOnce(body)).build();
    try {
      return chain.proceed(change);
    } catch (StreamResetException reset) {
      // Only this one says that the service hasn't looked at the request, as when it closes the connection.
      if (reset.errorCode != ErrorCode.REFUSED_STREAM || body.isOneShot()) throw reset;
      return chain.proceed(change);
    }
  }

  private static final class ReadOnce extends RequestBody {
    private final RequestBody body;

    ReadOnce(RequestBody body) {
      this.body = body;
    }

    @Override
    public boolean isOneShot() {
      return true;
    }

    @Override
    public boolean isDuplex() {
      return body.isDuplex();
    }

    @Override
    public MediaType contentType() {
      return body.contentType();
    }

    @Override
    public long contentLength() throws IOException {
      return body.contentLength();
    }

    @Override
    public void writeTo(BufferedSink sink) throws IOException {
      body.writeTo(sink);
    }
  }
}
