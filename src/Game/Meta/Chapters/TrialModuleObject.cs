namespace Game.Meta;

/// <summary>A group of trials that share a page and cost the same energy.</summary>
public sealed class TrialModuleObject(int id, string titleText, int energyId, int energyResourceType)
{
    // The ids of the groups.
    public const int Arena = 1, Normal = 2, Mysteries = 3, Chips = 4;

    public int id { get; } = id;

    public string title => LocalizedUtils.StringForKey(titleText);

    public int energyResourceType { get; } = energyResourceType;

    public int energyId { get; } = energyId;

    public List<SimpleChapterObject> trialList { get; } = [];
}
