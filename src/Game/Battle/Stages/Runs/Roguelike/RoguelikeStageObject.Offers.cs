namespace Game.Battle;

/// <summary>How the offers of a roguelike run are drawn. The common one favours the families that the player has picked.</summary>
public partial class RoguelikeStageObject
{
    private List<TrialRoguelikePoolObject> poolObjs = [];
    private List<TechData> backupTechDatas = [];

    public List<TechSelectObject> selectObjs { get; } = [];

    /// <summary>An offer from that pool, filled up with backup techs.</summary>
    public List<TechData> getTechData(int count, string poolType)
    {
        var offer = poolType == TrialRoguelikePoolType.common ? getCommonTechData() : getRandomTechByPool(PoolOf(poolType), count);
        List<TechData> backups = [];
        while (offer.Count < count)
        {
            if (backups.Count == 0)
                backups = backupTechDatas.FindAll(battleObject.canLearnTech);
            if (backups.getRandomOneByRemove() is not { } backup)
                break;

            offer.Add(backup);
        }

        return offer;
    }

    /// <summary>The techs with these ids. Notes in each of them from where it is drawn.</summary>
    internal List<TechData> Enlist(List<int> ids, string poolType, string listType, string levelType = "")
    {
        var techs = ids.Select(mainData.getTechData).OfType<TechData>().ToList();
        techs.ForEach(tech => (tech.poolType, tech.listType, tech.levelType) = (poolType, listType, levelType));
        return techs;
    }

    /// <summary>Each list gives one tech at most.</summary>
    private static List<TechData> getRandomTechByPool(TrialRoguelikePoolObject? poolObj, int count)
    {
        var lists = poolObj?.tech.FindAll(static list => list.canLearnTech) ?? [];
        lists.shuffle();
        return [.. lists.Take(count).Select(static list => list.getRandomTech()).OfType<TechData>()];
    }

    /// <summary>
    /// One tech from the family that was picked most, and one from another family, drawn by how often that was picked.
    /// </summary>
    private List<TechData> getCommonTechData()
    {
        if (PoolOf(TrialRoguelikePoolType.common) is not { } pool)
            return [];

        var favourite = selectObjs.FindAll(family => family.selectCount == selectObjs.Max(static one => one.selectCount)).getRandomOne();
        var first = favourite == null ? getRandomTechByPool(pool, 1).FirstOrDefault() : DrawFor(favourite);
        var firstType = favourite?.type ?? first?.listType;
        var second = selectObjs.FindAll(family => family.type != firstType).getRandomOneByWeight() is { } other
            ? DrawFor(other)
            : pool.tech.FindAll(list => list.canLearnTech && list.config.type != firstType).getRandomOne()?.getRandomTechByCount(0);
        return [.. new[] { first, second }.OfType<TechData>()];

        TechData? DrawFor(TechSelectObject family) =>
            pool.tech.Find(list => list.config.type == family.type)?.getRandomTechByCount(family.selectCount);
    }

    private TrialRoguelikePoolObject? PoolOf(string poolType) => poolObjs.Find(pool => pool.config.type == poolType);

    private void FillPools()
    {
        selectObjs.Clear();
        poolObjs = Rules.select.pool.ConvertAll(pool => new TrialRoguelikePoolObject(this, pool));
        backupTechDatas = Enlist(Rules.select.backup, TrialRoguelikePoolType.backup, TrialRoguelikeListType.backup);
    }

    private void TakeFromPools(TechData techData)
    {
        poolObjs.ForEach(pool => pool.selectTech(techData));
        if (techData.isMaxLevel)
            backupTechDatas.Remove(techData);
    }
}
