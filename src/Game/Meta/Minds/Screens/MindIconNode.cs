namespace CommonUI;

/// <summary>The icon of an inner art: what triggers it, what it gives, and its pool as colour and stars.</summary>
public partial class MindIconNode
{
    private const int MostStars = 5;

    public void reload(MindData mindData)
    {
        level.SelectedIndex = mindData.pool.id - 1;
        type.SelectedPage = mindData.config.type ?? "other";
        starList.ItemCount = Math.Min(mindData.pool.id, MostStars);
        payIcon.Url = MindResource.Ids.TryGetValue(mindData.config.Pays ?? "", out var resource)
            ? ObjectDataHandler.Instance.GetObjectConfig(ObjectType.Resource, resource)?.Url ?? ""
            : "";
    }
}

public partial class MindItemNode : IItemContentNode
{
    /// <summary>Nothing to do: the icon sets everything it shows on each reload.</summary>
    public void reset() { }
}

public partial class ItemNode
{
    public void reloadMind(MindData mindData)
    {
        educationNode ??= EducationUI.EducationNode.Instance;
        loadContentNode<MindItemNode>(MindItemNode.URL).mindNode.reload(mindData);
        nameLabel.Text = mindData.name;
    }
}
