namespace CommonUI;

/// <summary>A book's cover with its emblem and its stars.</summary>
public partial class BookIconNode
{
    public void reload(BookConfig bookConfig)
    {
        bgNode.Url = bookConfig.bgUrl;
        Show(bookConfig.url, bookConfig.objectConfig?.Url, bookConfig.starLevel);
    }

    public void reload(AbilityData abilityData) => Show(abilityData.url, null, abilityData.config.starLevel);

    private void Show(string cover, string? emblem, int stars)
    {
        (bookNode.Url, emblemNode.Url) = (cover, emblem ?? "");
        starList.Fill(Enumerable.Range(0, stars), static (UIObject _, int _) => { });
    }
}

public partial class BookItemNode : IItemContentNode
{
    public void reset() => bookNode.hideLabel.SelectedIndex = hideLabel.SelectedIndex;
}

public partial class ItemNode
{
    public void reloadBook(BookData bookData)
    {
        if ((educationNode ??= EducationUI.EducationNode.Instance) == null)
            return;

        var content = loadContentNode<BookItemNode>(BookItemNode.URL);
        content.bookNameLabel.Text = nameLabel.Text = bookData.name;
        content.bookNode.reload(bookData.config);
    }
}
