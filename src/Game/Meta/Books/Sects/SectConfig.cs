namespace Game.Meta;

/// <summary>A sect: a series of books that can be bought one after another, and a talent.</summary>
public sealed partial class SectConfig : NSConfigObject
{
    [Read] public string name { get; private set; } = "";

    [Read] public string desc { get; private set; } = "";

    public SectBookConfig book { get; private set; } = null!;

    public SectTalentConfig talent { get; private set; } = null!;

    public string localizedName => LocalizedUtils.StringForKey(name);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        talent = new SectTalentConfig(this);
        talent.initialize(parameters.dictionaryValue("talent"));
        book = new SectBookConfig(this);
        book.initialize(parameters.dictionaryValue("book"));
    }
}

public sealed class SectConfigRoot : SimpleConfigRoot<SectConfig>;

public sealed partial class SectTalentConfig(SectConfig sect) : NSConfigObject
{
    public SectConfig sect { get; } = sect;

    [Read] public int unlockStage { get; private set; }
}
