using System.Globalization;

namespace Game.Battle;

/// <summary>A body that several kinds of foes can have: its looks, its size, and what it is immune to.</summary>
public partial class FoePropertyConfig : NSConfigObject
{
    private uint turn;

    public int category { get; private set; }

    /// <summary>The classes that play the foe's roles.</summary>
    public FoeCategoryConfig? categoryConfig { get; private set; }

    /// <summary>The class of the foe's units.</summary>
    public string className { get; private set; } = "";

    public string? enemyName { get; private set; }

    public string? name { get; private set; }

    /// <summary>The name over the foe's head; most have none.</summary>
    public string? displayName { get; private set; }

    /// <summary>The number of the skeleton.</summary>
    public int character { get; private set; }

    public float scale { get; private set; }

    /// <summary>The key of its skeleton. A cousin has a look of its own on top of its character: "enemy1_sack".</summary>
    public string Figure { get; private set; } = "";

    /// <summary>All skeletons that its foes wear in turn, so that a crowd is not made of twins. The first is <see cref="Figure"/>.</summary>
    public string[] Figures { get; private set; } = [];

    /// <summary>In units of the field.</summary>
    public Vector2 size { get; private set; }

    public bool ignoreContactFoe { get; private set; }

    /// <summary>Only every so many-th stun has an effect; 0 or 1 for all.</summary>
    public int stunTriggerCount { get; private set; }

    public bool unstunned { get; private set; }

    public bool unhitback { get; private set; }

    public bool unhitfly { get; private set; }

    // After a number of stuns the foe can't be stunned for some seconds. The same goes for launches into the air.
    public bool ignoreStun { get; private set; }

    public int ignoreStunCount { get; private set; }

    public float ignoreStunDelay { get; private set; }

    public bool ignoreHitFly { get; private set; }

    public int ignoreHitFlyCount { get; private set; }

    public float ignoreHitFlyDelay { get; private set; }

    /// <summary>One of <see cref="FoeHealthBarType"/>.</summary>
    public string healthBar { get; private set; } = FoeHealthBarType.Normal;

    /// <summary>One of <see cref="FoeType"/>.</summary>
    public int type { get; private set; }

    public bool isStatic { get; private set; }

    public float buffHeight { get; private set; }

    public float healthBarScale { get; private set; }

    public string categoryString { get; private set; } = "";

    public string characterString { get; private set; } = "";

    /// <summary>Other names for the skeleton's animations.</summary>
    public UnitAnimeConfig? anime { get; private set; }

    public UnitOtherConfig? other { get; private set; }

    /// <summary>Health, attack and defence.</summary>
    public FoeBasicPropertyConfig? basic { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        category = parameters.intValue("category");
        className = parameters.stringValue("class", nameof(Foe));
        enemyName = parameters.stringValue("enemyName", null);
        name = parameters.stringValue("name", null);
        displayName = parameters.stringValue("displayName", null);
        character = parameters.intValue("character");
        scale = parameters.floatValue("scale", 1);
        size = parameters.vec2Value("size");
        ignoreContactFoe = parameters.boolValue("ignoreContactFoe");
        stunTriggerCount = parameters.intValue("stunTriggerCount");
        unstunned = parameters.boolValue("unstunned");
        unhitback = parameters.boolValue("unhitback");
        unhitfly = parameters.boolValue("unhitfly");
        ignoreStun = parameters.boolValue("ignoreStun");
        ignoreStunCount = parameters.intValue("ignoreStunCount", 2);
        ignoreStunDelay = parameters.floatValue("ignoreStunDelay", 5);
        ignoreHitFly = parameters.boolValue("ignoreHitFly");
        ignoreHitFlyCount = parameters.intValue("ignoreHitFlyCount", 1);
        ignoreHitFlyDelay = parameters.floatValue("ignoreHitFlyDelay", 8);
        healthBar = parameters.stringValue("healthBar", FoeHealthBarType.Normal);
        type = FoeType.Types.GetValueOrDefault(parameters.stringValue("type", "minion"));
        isStatic = parameters.boolValue("isStatic");
        buffHeight = parameters.floatValue("buffHeight", 68);
        healthBarScale = parameters.floatValue("healthBarScale", 1);

        categoryString = category.ToString(CultureInfo.InvariantCulture);
        characterString = character.ToString(CultureInfo.InvariantCulture);
        Figure = parameters.stringValue("look", null) is { } look ? $"enemy{characterString}_{look}" : $"enemy{characterString}";
        Figures = [Figure, .. parameters.stringListValue("alsoLooks").Select(other => $"enemy{characterString}_{other}")];
        anime = UnitAnimeDataHandler.Instance.getFoeAnimeConfig(character);
        other = UnitOtherDataHandler.Instance.getFoeOtherConfig(character);
    }

    public string NextFigure() => Figures[turn++ % Figures.Length];

    public void reload(FoePropertyConfigRoot configRoot) => basic = configRoot.basic.GetValueOrDefault(id);

    public void reload(FoeCategoryConfigRoot configRoot) => categoryConfig = configRoot.Config.objectValue(category, null);
}
