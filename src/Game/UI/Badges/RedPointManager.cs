namespace Game.UI;

/// <summary>Knows all badges of this visit of the main screen.</summary>
// TODO: badges - the features that light them
public sealed partial class RedPointManager : EducationObject
{
    private readonly Dictionary<string, RedPointObj> redPointDict = [];

    /// <summary>The same one for everybody who asks.</summary>
    public RedPointObj getRedPointObj(string key)
    {
        if (!redPointDict.TryGetValue(key, out var badge))
            redPointDict[key] = badge = new RedPointObj(key);
        return badge;
    }

    public override void stop()
    {
        foreach (var badge in redPointDict.Values)
            badge.parent = null;
        redPointDict.Clear();
        base.stop();
    }
}
