namespace CommonUI;

/// <summary>The bubble for a short explanation.</summary>
public partial class TipLabel : Bubble
{
    public static TipLabel? Instance { get; private set; }

    /// <param name="clickPos">In the root's space.</param>
    /// <param name="width">The width at which the text wraps; with -1 it has the width of its longest line.</param>
    public static void Show(string title, string desc, Vector2 clickPos, float width = -1)
    {
        if (Instance is not { IsDisposed: false })
            Instance = CreateInstance()!;

        Instance.descLabel.AutoSize = width < 0 ? AutoSize.Both : AutoSize.Height;
        if (width >= 0)
            Instance.descLabel.Width = width;
        (Instance.titleLabel.Text, Instance.descLabel.Text) = (title, desc);
        Instance.hasTitle.SelectedIndex = title.Length > 0 ? 1 : 0;
        Instance.UpdateInstancePos(clickPos);
    }

    public static void Show(string desc, Vector2 clickPos, float width = -1) => Show("", desc, clickPos, width);

    public static void Show(string title, string desc, UIObject gObj) => Show(title, desc, gObj.ToRoot(gObj.Size / 2));

    public static void Show(string desc, UIObject gObj) => Show("", desc, gObj);
}
