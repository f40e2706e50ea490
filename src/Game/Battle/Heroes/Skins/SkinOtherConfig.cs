namespace Game.Battle;

/// <summary>Special values of single strikes, by the number of their animation.</summary>
public sealed class SkinOtherConfig : NSConfigObject
{
    public Dictionary<int, SkinSoundConfig> sound { get; private set; } = [];

    public Dictionary<int, SkinAnimeConfig> anime { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        sound = parameters.objectDictValueByDict<SkinSoundConfig>("sound");
        anime = parameters.objectDictValueByDict<SkinAnimeConfig>("anime");
    }
}
