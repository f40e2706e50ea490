namespace MailUI;

/// <summary>A panel for typing or pasting players' ids.</summary>
public partial class MailSetPlayerAddNode
{
    private const int ShortestId = 3;

    /// <summary>The panel is disposed with <paramref name="clickObj"/> at the latest.</summary>
    public static void Show(UIObject clickObj, Action<List<string>> callBack)
    {
        var panel = CreateInstance()!;
        clickObj.Scope.Fresh("panel").Defer(panel.Dispose);
        panel.closeButton.Clicked.Add(() =>
        {
            panel.Visible = false;
            var pieces = panel.inputField.Text.Split(';', ',', '\n');
            callBack([.. pieces.Where(static piece => piece.Length >= ShortestId).Select(static piece => piece.Trim())]);
        });
        var root = UIRoot.Instance;
        root.AddChild(panel);
        panel.SetPivot(0.5f, 0.5f, asAnchor: true);
        panel.SetPosition(root.Width / 2, root.Height / 2);
    }
}
