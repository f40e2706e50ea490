namespace CommonUI;

/// <summary>Names the first source of a bonus below the rewards. Its button lists all of them.</summary>
// TODO: patron cards - here and in the two classes below: a card's name, picture and "patron{id}SourceIcon"; PatronLabel.reload
public partial class RewardSourceLabel
{
    private List<SimpleRewardSource> sourceList = [];

    public void reload(List<SimpleRewardSource> sourceList)
    {
        this.sourceList = sourceList;
        Visible = sourceList.Count > 0;
        if (sourceList is not [var first, ..])
            return;

        titleLabel.Text = first.mindData is { } mind ? LocalizedUtils.Format("{0}:{1}", mind.name, first.desc) : first.desc;
        hadExtraBtn.SelectedIndex = sourceList.Count > 1 ? 1 : 0;
        iconNode.reload(sourceList);
    }

    protected override void OnCreated() => btn.Clicked.Add(() => PopupManager.Instance.ShowWindow(new RewardSourceWindow(sourceList)));
}

public partial class RewardSourceIconNode
{
    public void reload(List<SimpleRewardSource> sourceList) =>
        hasMind.SelectedIndex = sourceList.Exists(static source => source.type == SimpleRewardSourceType.Mind) ? 1 : 0;
}

public partial class RewardSourceCellNode
{
    public void reload(SimpleRewardSource simpleRewardSource)
    {
        var mind = simpleRewardSource.mindData;
        type.SelectedPage = mind != null ? "mind" : "patron";
        (nameLabel.Text, descLabel.Text) = (mind == null ? "" : mind.name, simpleRewardSource.desc);
        if (mind != null)
            mindNode.reload(mind);
    }
}
