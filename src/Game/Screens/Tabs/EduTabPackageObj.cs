namespace Game.Screens;

/// <summary>
/// A page of the main screen, from a package of its own. It is created soon after the start, so that its tab opens without a delay.
/// </summary>
public abstract class EduTabPackageObj : EducationObject
{
    /// <summary>Seconds after which a hidden page is disposed: longer than any session.</summary>
    private const float removeDelay = 2139062144;

    private float curRemoveDelay;

    public abstract string packageName { get; }

    /// <summary>False for a page without content. Its tab shows that it isn't open yet.</summary>
    public virtual bool isThere => true;

    public UIObject? node { get; private set; }

    public bool packageLoaded { get; private set; }

    public bool isHide { get; private set; } = true;

    public override void start()
    {
        packageLoaded = false;
        isHide = true;
        UITimers.AddFrame(Advance);
    }

    public override void stop()
    {
        UITimers.Remove(Advance);
        RemovePackage();
    }

    public void addPackage()
    {
        if (packageLoaded)
            return;

        CacheManager.AddPackage(packageName);
        packageLoaded = true;
    }

    public void RemovePackage()
    {
        if (!packageLoaded)
            return;

        CacheManager.RemovePackage(packageName);
        packageLoaded = false;
    }

    /// <summary>Returns the page; a new one is hidden.</summary>
    public UIObject? preLoadNode()
    {
        if (node == null && Make() is { } made)
            made.Visible = false;
        isHide = false;
        return node;
    }

    /// <summary>Creates the page before it is needed. A large one is created in parts.</summary>
    /// <returns>Whether there may be another part.</returns>
    public virtual bool MakeNextPart()
    {
        preLoadNode();
        return false;
    }

    public virtual void show()
    {
        if ((node ?? Make()) is not { } page)
            return;

        page.Size = mainNode.uiNode.Size;
        isHide = false;
        page.Visible = true;
    }

    public virtual void hide()
    {
        if (node != null)
            node.Visible = false;
        isHide = true;
    }

    /// <summary>Creates the page and fills it.</summary>
    protected abstract UIObject? createNode();

    private UIObject? Make()
    {
        if (!isThere)
            return null;

        addPackage();
        node = createNode();
        if (node == null)
            return null;

        mainNode.uiNode.contentNode.AddChild(node);
        node.Size = mainNode.uiNode.Size;
        node.SetPosition(0, 0);
        return node;
    }

    private void Advance()
    {
        if (!packageLoaded || !isHide)
            return;

        curRemoveDelay += UITimers.Delta;
        if (curRemoveDelay < removeDelay)
            return;

        node?.Dispose();
        node = null;
        RemovePackage();
    }
}
