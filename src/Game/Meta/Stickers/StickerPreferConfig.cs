namespace Game.Meta;

/// <summary>A colour of stickers. Each player draws his own more often, so friends have different ones to spare.</summary>
public sealed class StickerPreferConfig : NSConfigObject
{
    /// <summary>The last digits of the ids of this colour's stickers.</summary>
    public List<int> list { get; private set; } = [];

    /// <summary>The weights with which a player of this colour draws each colour.</summary>
    public List<StickerProbabilityConfig> probability { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        list = parameters.intListValue("list");
        probability = parameters.objectListValue<StickerProbabilityConfig>("probability");
    }
}

/// <summary>The weight of one colour in a draw.</summary>
public sealed class StickerProbabilityConfig : NSWeightObject
{
    public int prefer { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        prefer = parameters.intValue("prefer");
    }
}
