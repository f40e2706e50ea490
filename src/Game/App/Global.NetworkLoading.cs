/*
 * Counts the waits that are under way and shows the sign while the count is above zero. Between
 * startNetworkLoading and stopNetworkLoading, notifications change the count and the text. The
 * count runs on without a node, and a node created later takes its state from it.
 */
using NetworkLoadingUI;

namespace Game.App;

/// <summary>The sign that the player waits for the server.</summary>
public sealed partial class Global
{
    private int showLoadingCount;

    public NetworkLoadingNode? loadingNode { get; private set; }

    public void CreateNetworkLoadingNode()
    {
        if (loadingNode is { IsDisposed: false })
            return;

        loadingNode = NetworkLoadingNode.CreateInstance();
        if (loadingNode == null)
            return;

        UIRoot.Instance.AddChild(loadingNode);
        loadingNode.SortingOrder = networkLoadingOrder;
        UpdateLoadingNodeView();
        loadingNode.Visible = false;
        ShowNetworkLoading();
    }

    public void UpdateLoadingNodeView()
    {
        if (loadingNode == null)
            return;

        loadingNode.Size = RootWH;
        loadingNode.SetPosition(0, 0);
    }

    public void startNetworkLoading()
    {
        NotificationCenter.Default.Register(NetworkNotification.NetworkLoading, this, OnNetworkLoading);
        NotificationCenter.Default.Register(NetworkNotification.NetworkLoadingText, this, OnNetworkLoadingText);
    }

    public void stopNetworkLoading() => NotificationCenter.Default.RemoveRegister(this);

    private void OnNetworkLoading(NotificationMessage message)
    {
        // Only true counts up; anything else, null included, counts down, so each start needs one
        // end. After two starts and one end the count is 1 and the sign stays.
        showLoadingCount += message.UserInfo is true ? 1 : -1;
        ShowNetworkLoading();
    }

    private void OnNetworkLoadingText(NotificationMessage message)
    {
        if (loadingNode != null && message.UserInfo is string text)
            loadingNode.loadingLabel.Text = text;
    }

    private void ShowNetworkLoading()
    {
        if (loadingNode == null)
            return;

        // A change that leaves the count above zero puts the standard text back, so a special text
        // has to be sent after it.
        loadingNode.show = showLoadingCount > 0;
        if (loadingNode.show)
            loadingNode.loadingLabel.Text = LocalizedUtils.StringForKey("与服务器连接中");
    }
}
