namespace Game.Events;

public static class HDEventEffectType
{
    /// <summary>The piece moves; the tile on which it lands pays.</summary>
    public const int move = 0;

    /// <summary>The next tile that pays is boosted.</summary>
    public const int reward = 1;

    /// <summary>Tiles ahead are boosted at once.</summary>
    public const int diceReward = 2;

    /// <summary>The piece moves; every tile on the way pays.</summary>
    public const int moveReward = 3;

    /// <summary>Does nothing, but is listed.</summary>
    public const int stop = 4;

    public static IReadOnlyDictionary<string, int> Types { get; } = new Dictionary<string, int>
    {
        ["move"] = move,
        ["reward"] = reward,
        ["diceReward"] = diceReward,
        ["moveReward"] = moveReward,
        ["stop"] = stop,
    };
}

/// <summary>The effect to which an adventure on a dice board leads.</summary>
public sealed partial class HDEventEffectConfig : NSConfigObject
{
    /// <summary>One of <see cref="HDEventEffectType"/>.</summary>
    public int type { get; private set; }

    [Read] public int icon { get; private set; }

    [Read] public string name { get; private set; } = "";

    [Read] public string desc { get; private set; } = "";

    /// <summary>Negative steps lead back.</summary>
    [Read] public int step { get; private set; }

    [Read] public float rate { get; private set; }

    /// <summary>The number of tiles to boost.</summary>
    [Read] public int count { get; private set; }

    /// <summary>The number of uses for which the effect lasts.</summary>
    [Read] public int time { get; private set; }

    /// <summary>The number of finished maps for which the effect lasts.</summary>
    [Read] public int map { get; private set; }

    public string displayName => Filled(name);

    public string displayDesc => Filled(desc);

    public string url => $"ui://SpHDUI/EventIcon{icon}";

    public string zqurl => $"ui://ZQHDUI/EventIcon{icon}";

    public override void initializeByParameters(Dictionary<string, object?>? parameters) =>
        type = HDEventEffectType.Types.GetValueOrDefault(parameters.stringValue("type", "move")!);

    private string Filled(string sentence) => LocalizedUtils.StringForKey(sentence)
        .Replace("[time]", $"{time}").Replace("[count]", $"{count}")
        .Replace("[rate]", FloatConvert.rateString(rate)).Replace("[step]", $"{Math.Abs(step)}");
}

/// <summary>A pool of effects, from which an answer draws one.</summary>
public sealed partial class HDEventEffectPoolConfig : NSConfigObject
{
    [Read] public List<int> list { get; private set; } = [];

    public Dictionary<int, HDEventEffectConfig?> listConfig { get; private set; } = [];

    public void reload(HDContentConfig content) =>
        listConfig = list.Distinct().ToDictionary(static one => one, one => content.eventEffect.GetValueOrDefault(one));
}
