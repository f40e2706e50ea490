namespace Game.Sdk;

/// <summary>Asks the server to copy an account, and prints the answer.</summary>
public sealed class AccountCopyObject(Action<string> write)
{
    public void start(string platform, string orderId)
    {
        var request = new AccountCopyHttpRequest();
        request.initialize();
        request.requestSuccEvent += onDestroy;
        request.requestFailEvent += onDestroy;
        request.requestRegisterByOpenId(platform, orderId, "");
    }

    private void onDestroy(HttpRequest request)
    {
        request.discard();
        write($"{request.path}: status {request.responseParam.status}"); // not the answer itself, which may hold a token
    }
}
