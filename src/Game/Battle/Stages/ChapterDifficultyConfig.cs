using Game.Core;

namespace Game.Battle.Stages;

/// <summary>How strong foes are.</summary>
// TODO: stages
public sealed class ChapterDifficultyConfig : NSConfigObject
{
    /// <summary>The first wave it counts for.</summary>
    public int startWave { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters) => startWave = parameters.intValue("startWave");
}
