namespace TourUI;

/// <summary>A cell of the board.</summary>
public partial class TourRewardNode
{
    public TourData tourData { get; private set; } = null!;
    public TourRewardNode prevNode { get; set; } = null!;
    public TourRewardNode nextNode { get; set; } = null!;

    protected override void OnCreated() => flipAni.SetHook("flipAction", () => node.reload(tourData));

    public void reload(TourData tourData)
    {
        this.tourData = tourData;
        node.reload(tourData);
    }
}

/// <summary>The content of a cell.</summary>
public partial class TourRewardNode1
{
    public void reload(TourData tourData)
    {
        typePage.SelectedIndex = (int)tourData.type - 1;
        if (tourData.type == TourRewardType.mean)
            meanPage.SelectedPage = tourData.config.mean!;
    }
}
