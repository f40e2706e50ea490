using System.Diagnostics.CodeAnalysis;

namespace Game.Battle;

/// <summary>The body of a kind of foe, and the values that replace those of the body.</summary>
public partial class FoeBasicConfig : NSConfigObject
{
    private static readonly FoePropertyConfig NoBody = MakeNoBody();

    private FoePropertyConfig body = NoBody;
    private bool containUnhitfly;

    [Read("property")] public int propertyId { get; private set; }

    /// <summary>The kind's body; an empty one when the configuration names a body that doesn't exist.</summary>
    [AllowNull]
    public FoePropertyConfig property
    {
        get => body;
        private set => body = value ?? NoBody;
    }

    /// <summary>How many of these foes come at a time.</summary>
    [Read] public int count { get; private set; } = 1;

    [Read] public double healthRate { get; private set; } = 1;

    [Read] public string? enemyName { get; private set; }

    [Read] public string? name { get; private set; }

    [Read] public double health { get; private set; } = -1;

    [Read] public double attack { get; private set; } = -1;

    [Read] public double defense { get; private set; } = -1;

    /// <summary>Hits can't launch this kind into the air.</summary>
    [Read] public bool unhitfly { get; private set; }

    public int type => property.type;

    public int category => property.category;

    /// <summary>The class of this kind's units.</summary>
    public string className => property.className;

    /// <summary>The number of the skeleton.</summary>
    public int character => property.character;

    public float scale => property.scale;

    /// <summary>In units of the field.</summary>
    public Vector2 size => property.size;

    public bool ignoreContactFoe => property.ignoreContactFoe;

    public int stunTriggerCount => property.stunTriggerCount;

    public bool unstunned => property.unstunned;

    public bool unhitback => property.unhitback;

    public bool ignoreStun => property.ignoreStun;

    public int ignoreStunCount => property.ignoreStunCount;

    public float ignoreStunDelay => property.ignoreStunDelay;

    public bool ignoreHitFly => property.ignoreHitFly;

    public int ignoreHitFlyCount => property.ignoreHitFlyCount;

    public float ignoreHitFlyDelay => property.ignoreHitFlyDelay;

    public string healthBar => property.healthBar;

    public bool isStatic => property.isStatic;

    public float buffHeight => property.buffHeight;

    public float healthBarScale => property.healthBarScale;

    /// <summary>The name over the foe's head; most kinds have none.</summary>
    public string? displayName => property.displayName;

    public string categoryString => property.categoryString;

    public string characterString => property.characterString;

    public FoeCategoryConfig? categoryConfig => property.categoryConfig;

    public UnitAnimeConfig? anime => property.anime;

    public UnitOtherConfig? other => property.other;

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        containUnhitfly = parameters.containsKey("unhitfly");

    /// <summary>Attaches the body, and fills in the values that this kind doesn't replace.</summary>
    /// <returns>False when there is no such body.</returns>
    public bool reload(FoePropertyConfigRoot configRoot)
    {
        if (configRoot.getConfig(propertyId) is not { } found)
        {
            Log.Error($"找不到foeProperty:{propertyId} this.health: {health}");
            return false;
        }

        property = found;
        enemyName ??= found.enemyName;
        name ??= found.name;
        health = (health >= 0 ? health : found.basic?.health ?? 0) * healthRate;
        attack = attack >= 0 ? attack : found.basic?.attack ?? 0;
        defense = defense >= 0 ? defense : found.basic?.defense ?? 1;
        if (!containUnhitfly)
            unhitfly = found.unhitfly;
        return true;
    }

    private static FoePropertyConfig MakeNoBody()
    {
        var made = new FoePropertyConfig();
        made.initialize([]);
        return made;
    }
}
