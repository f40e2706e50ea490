namespace TourUI;

/// <summary>
/// The picture of a house: the figure <c>house{id}</c>, which has a piece for every level of every part. Levels that are not
/// built yet are shown as a pale plan.
/// </summary>
public partial class HouseSceneNode
{
    private SkeletonAnimation? figure;
    private int shownHouse;

    public void Show(HouseData house) => Show(house, static part => part.level);

    public void ShowFinished(HouseData house) => Show(house, static part => part.maxLevel);

    public void Show(HouseData house, Func<HousePartData, int> levelOf)
    {
        if (house.id != shownHouse)
        {
            figure?.graph?.Dispose();
            figure = UIEffect.Show($"house{house.id}", this, Vector2.Zero);
            shownHouse = house.id;
        }

        foreach (var part in house.partList)
        {
            for (var level = 1; level <= part.maxLevel; level++)
            {
                var (piece, isBuilt) = ($"{part.id}-{level}", level <= levelOf(part));
                figure?.setAttachment($"built{piece}", isBuilt ? $"built{piece}" : null);
                figure?.setAttachment($"plan{piece}", isBuilt ? null : $"plan{piece}");
            }
        }
    }

    /// <summary>The middle of a part, in the space of another element.</summary>
    public Vector2 PlaceOf(HousePartData part, UIObject space) => figure?.getBonePosition(space, $"part{part.id}") ?? Center;
}
