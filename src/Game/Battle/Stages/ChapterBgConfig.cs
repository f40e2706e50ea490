using Game.Core;

namespace Game.Battle.Stages;

/// <summary>Where the battle takes place.</summary>
// TODO: stages
public sealed class ChapterBgConfig : NSConfigObject
{
    /// <summary>The first wave it counts for.</summary>
    public int startWave { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => startWave = parameters.intValue("startWave");
}
