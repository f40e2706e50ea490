/*
 * Keeps what a roguelike run can still offer as a tree: a pool holds families, and a family holds
 * either a plain list of techs or levels with a backup set. The constructors fill it through
 * stage.Enlist. Draws go down the tree and leave out techs that battleObject.canLearnTech refuses.
 * selectTech passes a tech down the same tree and removes it wherever it stands, once it is at its
 * highest level.
 */
namespace Game.Battle;

/// <summary>What one pool of a roguelike run can still offer. A tech leaves it at its highest level.</summary>
public sealed class TrialRoguelikePoolObject : EducationObject
{
    public TrialRoguelikePoolObject(RoguelikeStageObject stage, TrialRoguelikePoolConfig config)
    {
        (mainNode, this.config) = (stage.mainNode, config);
        tech = config.tech.ConvertAll(list => new TrialRoguelikeListObject(stage, config.type, list));
    }

    public TrialRoguelikePoolConfig config { get; }

    public List<TrialRoguelikeListObject> tech { get; }

    public void selectTech(TechData techData) => tech.ForEach(list => list.selectTech(techData));
}

/// <summary>One family of techs in a pool: a plain list, or levels of quality.</summary>
public sealed class TrialRoguelikeListObject : EducationObject
{
    /// <summary>
    /// Level weights by number of picks, read in getRandomTechByCount.
    /// </summary>
    private readonly Dictionary<int, TrialRoguelikeLevelWeightConfig> weight;
    private readonly List<TechData> techDatas = [];
    /// <summary>
    /// Null marks a family with a plain list, and the methods branch on that. In a family with
    /// levels, techDatas stays empty instead.
    /// </summary>
    private readonly List<TrialRoguelikeLevelObject>? levelObjs;
    /// <summary>
    /// Asked only when the level drawn in getRandomTechByCount has no tech to give.
    /// </summary>
    private readonly List<TrialRoguelikeLevelObject> levelbakObjs = [];

    public TrialRoguelikeListObject(RoguelikeStageObject stage, string poolType, TrialRoguelikeListConfig config)
    {
        (mainNode, this.config, weight) = (stage.mainNode, config, stage.Rules.select.levelWeight1);
        if (config.level == null)
            techDatas = stage.Enlist(config.list, poolType, config.type);
        else
            (levelObjs, levelbakObjs) = (Levels(config.level), Levels(config.levelbak));

        // Makes one object for each key of the configuration. A missing configuration, such as no
        // levelbak, gives an empty list.
        List<TrialRoguelikeLevelObject> Levels(TrialRoguelikeLevelConfig? levels) =>
        [
            .. from level in levels?.all ?? []
               select new TrialRoguelikeLevelObject(level.Key, stage.Enlist(level.Value, poolType, config.type, level.Key))
               {
                   mainNode = mainNode,
               },
        ];
    }

    public TrialRoguelikeListConfig config { get; }

    /// <summary>
    /// Looks at the main levels only; a tech left in a backup level does not count.
    /// </summary>
    public bool canLearnTech => levelObjs?.Exists(static level => level.canLearnTech) ?? techDatas.Exists(battleObject.canLearnTech);

    public TechData? getRandomTech()
    {
        if (levelObjs == null)
            return techDatas.FindAll(battleObject.canLearnTech).getRandomOne();

        // Levels with nothing to learn are left out before the draw, so a level that is drawn has
        // a tech to give.
        var level = levelObjs.FindAll(static one => one.canLearnTech).getRandomOne();
        if (level == null)
            Log.Warning("没有秘籍可以选了！");
        return level?.getRandomTech();
    }

    /// <param name="count">Picks from this family since the last common pick. More of them bring better levels.</param>
    public TechData? getRandomTechByCount(int count)
    {
        if (levelObjs == null)
            return techDatas.FindAll(battleObject.canLearnTech).getRandomOne();

        // The weights for this count decide the level. If the table has no entry for the count,
        // any main level may be drawn, even one with nothing left.
        var letter = weight.GetValueOrDefault(count)?.weights.getRandomOneByWeight()?.level ?? levelObjs.getRandomOne()?.level;
        // The backup level with the same letter steps in when the main one is exhausted. No other
        // letter is tried, so the result can be null while other levels still have techs.
        return levelObjs.Find(one => one.level == letter)?.getRandomTech()
            ?? levelbakObjs.Find(one => one.level == letter)?.getRandomTech();
    }

    public void selectTech(TechData techData)
    {
        // A tech below its highest level stays and can be offered again. The level is read now, so
        // call this after the hero has learned the tech.
        if (techData.isMaxLevel)
            techDatas.Remove(techData);
        levelObjs?.ForEach(level => level.selectTech(techData));
        levelbakObjs.ForEach(level => level.selectTech(techData));
    }
}

/// <summary>
/// One level of a family. It keeps the list that it is given and removes techs from that same list.
/// </summary>
public sealed class TrialRoguelikeLevelObject(string level, List<TechData> techDatas) : EducationObject
{
    public string level { get; } = level;

    public bool canLearnTech => techDatas.Exists(battleObject.canLearnTech);

    public TechData? getRandomTech() => techDatas.FindAll(battleObject.canLearnTech).getRandomOne();

    public void selectTech(TechData techData)
    {
        if (techData.isMaxLevel)
            techDatas.Remove(techData);
    }
}
