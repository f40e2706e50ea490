/*
 * Shows where a bonus on the rewards comes from, as a short label with icons that opens the full
 * list, and as the rows of that list.
 */
namespace CommonUI;

/// <summary>Names the first source of a bonus below the rewards. Its button lists all of them.</summary>
public partial class RewardSourceLabel
{
    /// <summary>
    /// Kept for the click handler, which reads it at the time of the tap and so lists what the last
    /// reload passed in.
    /// </summary>
    private List<SimpleRewardSource> sourceList = [];

    public void reload(List<SimpleRewardSource> sourceList)
    {
        this.sourceList = sourceList;
        Visible = sourceList.Count > 0;
        // An empty list only hides the label; the old texts stay in it unseen.
        if (sourceList is not [var first, ..])
            return;

        titleLabel.Text = first.Name is { } name ? LocalizedUtils.Format("{0}:{1}", name, first.desc) : first.desc;
        hadExtraBtn.SelectedIndex = sourceList.Count > 1 ? 1 : 0;
        iconNode.reload(sourceList);
    }

    protected override void OnCreated() => btn.Clicked.Add(() => PopupManager.Instance.ShowWindow(new RewardSourceWindow(sourceList)));
}

public partial class RewardSourceIconNode
{
    public void reload(List<SimpleRewardSource> sourceList)
    {
        hasMind.SelectedIndex = sourceList.Exists(static source => source.type == SimpleRewardSourceType.Mind) ? 1 : 0;
        // A source without patron data compares null with 1, which is false, so it lights neither
        // patron icon.
        patron1SourceIcon.Visible = sourceList.Exists(static source => source.patronData?.id == 1);
        patron2SourceIcon.Visible = sourceList.Exists(static source => source.patronData?.id == 2);
    }
}

public partial class RewardSourceCellNode
{
    public void reload(SimpleRewardSource simpleRewardSource)
    {
        var mind = simpleRewardSource.mindData;
        // Mind data decides the page; a source without it counts as a patron.
        type.SelectedPage = mind != null ? "mind" : "patron";
        (nameLabel.Text, descLabel.Text) = (simpleRewardSource.Name ?? "", simpleRewardSource.desc);
        iconNode.Url = simpleRewardSource.patronData?.Icon ?? "";
        if (mind != null)
            mindNode.reload(mind);
    }
}
