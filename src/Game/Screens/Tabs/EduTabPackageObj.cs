namespace Game.Screens;

/// <summary>
/// A page of the main screen, from a package of its own. It is created soon after the start, so that its tab opens without a delay.
/// </summary>
public abstract class EduTabPackageObj : EducationObject
{
    private UIObject? page;
    private IEnumerator<UIObject>? parts;
    private bool isFilling;

    public abstract string packageName { get; }

    /// <summary>False for a page without content. Its tab shows that it isn't open yet.</summary>
    public virtual bool isThere => true;

    /// <summary>The complete page: parts that are still empty are filled first.</summary>
    public UIObject? node
    {
        get
        {
            while (FillNextPart()) { }
            return page;
        }
    }

    public bool packageLoaded { get; private set; }

    public override void stop() => RemovePackage();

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
        MakeHidden();
        return node;
    }

    /// <summary>Creates the page before it is needed. A large one is created in parts.</summary>
    /// <returns>Whether there may be another part.</returns>
    public virtual bool MakeNextPart()
    {
        if (page != null)
            return FillNextPart();

        MakeHidden();
        return parts != null;
    }

    public virtual void show()
    {
        if (page == null)
            Make();
        if (node is not { } shown)
            return;

        shown.Size = mainNode.uiNode.Size;
        shown.Visible = true;
    }

    public virtual void hide() => page?.Visible = false;

    /// <summary>Creates the page and fills it.</summary>
    protected abstract UIObject? createNode();

    /// <summary>Fills what <see cref="createNode"/> left empty, one part with each step: all at once would delay the battle.</summary>
    protected virtual IEnumerable<UIObject> FillParts(UIObject page) => [];

    private void MakeHidden()
    {
        if (page != null)
            return;

        Make();
        page?.Visible = false;
    }

    private void Make()
    {
        if (!isThere)
            return;

        addPackage();
        page = createNode();
        if (page == null)
            return;

        mainNode.uiNode.contentNode.AddChild(page);
        page.Size = mainNode.uiNode.Size;
        page.SetPosition(0, 0);
        parts = FillParts(page).GetEnumerator();
    }

    /// <returns>Whether there may be another part. False while a part is being filled, because that part may ask for its page.</returns>
    private bool FillNextPart()
    {
        if (isFilling || parts == null)
            return false;

        isFilling = true;
        if (!parts.MoveNext())
            parts = null;
        isFilling = false;
        return parts != null;
    }
}
