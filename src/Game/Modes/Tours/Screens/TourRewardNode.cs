namespace TourUI;

/// <summary>A stone of the board.</summary>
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

    /// <summary>Turns the stone over; the new face shows from the middle of the turn.</summary>
    public void reloadByAni(TourData tourData)
    {
        this.tourData = tourData;
        flipAni.Play();
    }
}

/// <summary>The face of a stone.</summary>
public partial class TourRewardNode1
{
    public void reload(TourData tourData)
    {
        typePage.SelectedIndex = (int)tourData.type - 1;
        if (tourData.type == TourRewardType.mean)
            meanPage.SelectedPage = tourData.config.mean!;
    }
}
