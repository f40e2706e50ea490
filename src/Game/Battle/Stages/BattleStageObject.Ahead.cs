namespace Game.Battle;

/// <summary>Loads the skeletons and places of this stage and the next one before they appear.</summary>
public partial class BattleStageObject
{
    private readonly AssetsAhead ahead = new();
    private readonly AssetsAhead floorsAhead = new();

    /// <summary>
    /// Decodes the places past which a breakthrough or a reset is about to take the hero: all at once they would stop the game for half
    /// a second. They are kept until the next stage.
    /// </summary>
    public void ReadFloorsAhead(int lowest, int highest) =>
        floorsAhead.Expect([], (chapterConfig?.getBgConfigs(lowest, highest + 1) ?? []).Select(RoomBgNode.PackageOf).Distinct());

    private void ReadAhead()
    {
        if (chapterConfig is not { } chapter)
            return;

        var stages = new List<int> { currentStage, currentStage + 1 }.FindAll(chapter.HasWave);
        var places = stages.ConvertAll(stage => chapter.getBgConfig(stage + 1) ?? ChapterBgConfig.DefaultBg);
        var foes = stages.SelectMany(stage => chapter.getWaveConfig(stage)?.AllFoes ?? []);
        var figures = foes.SelectMany(static foe => foe.basic.property.Figures).Concat(places.Select(static place => place.sa));
        ahead.Expect(
            [.. figures.Where(static figure => figure.Length > 0)],
            places.Where(static place => place.type != ChapterBgType.Skeleton).Select(RoomBgNode.PackageOf).Distinct());
        floorsAhead.Clear();
    }
}
