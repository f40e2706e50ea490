namespace TourUI;

partial class TourRewardNode
{
    /// <summary>Turns the cell over; the new content shows from the middle of the turn.</summary>
    public void reloadByAni(TourData tourData)
    {
        this.tourData = tourData;
        flipAni.Play();
    }
}
