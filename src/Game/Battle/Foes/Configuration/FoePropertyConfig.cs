using System.Globalization;

namespace Game.Battle;

/// <summary>A body that several kinds of foes can have: its looks, its size, and what it is immune to.</summary>
public partial class FoePropertyConfig : NSConfigObject
{
    private uint turn;

    [Read] public int category { get; private set; }

    /// <summary>The classes that play the foe's roles.</summary>
    public FoeCategoryConfig? categoryConfig { get; private set; }

    /// <summary>The class of the foe's units.</summary>
    [Read("class")] public string className { get; private set; } = nameof(Foe);

    [Read] public string? enemyName { get; private set; }

    [Read] public string? name { get; private set; }

    /// <summary>The name over the foe's head; most have none.</summary>
    [Read] public string? displayName { get; private set; }

    /// <summary>The number of the skeleton.</summary>
    [Read] public int character { get; private set; }

    [Read] public float scale { get; private set; } = 1;

    /// <summary>The key of its skeleton. A cousin has a look of its own on top of its character: "enemy1_sack".</summary>
    public string Figure { get; private set; } = "";

    /// <summary>All skeletons that its foes wear in turn, so that a crowd is not made of twins. The first is <see cref="Figure"/>.</summary>
    public string[] Figures { get; private set; } = [];

    /// <summary>In units of the field.</summary>
    [Read] public Vector2 size { get; private set; }

    [Read] public bool ignoreContactFoe { get; private set; }

    /// <summary>Only every so many-th stun has an effect; 0 or 1 for all.</summary>
    [Read] public int stunTriggerCount { get; private set; }

    [Read] public bool unstunned { get; private set; }

    [Read] public bool unhitback { get; private set; }

    [Read] public bool unhitfly { get; private set; }

    // After a number of stuns the foe can't be stunned for some seconds. The same goes for launches into the air.
    [Read] public bool ignoreStun { get; private set; }

    [Read] public int ignoreStunCount { get; private set; } = 2;

    [Read] public float ignoreStunDelay { get; private set; } = 5;

    [Read] public bool ignoreHitFly { get; private set; }

    [Read] public int ignoreHitFlyCount { get; private set; } = 1;

    [Read] public float ignoreHitFlyDelay { get; private set; } = 8;

    /// <summary>One of <see cref="FoeHealthBarType"/>.</summary>
    [Read] public string healthBar { get; private set; } = FoeHealthBarType.Normal;

    /// <summary>One of <see cref="FoeType"/>.</summary>
    public int type { get; private set; }

    [Read] public bool isStatic { get; private set; }

    [Read] public float buffHeight { get; private set; } = 68;

    [Read] public float healthBarScale { get; private set; } = 1;

    public string categoryString { get; private set; } = "";

    public string characterString { get; private set; } = "";

    /// <summary>Other names for the skeleton's animations.</summary>
    public UnitAnimeConfig? anime { get; private set; }

    public UnitOtherConfig? other { get; private set; }

    /// <summary>Health, attack and defence.</summary>
    public FoeBasicPropertyConfig? basic { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        type = FoeType.Types.GetValueOrDefault(parameters.stringValue("type", "minion"));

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
