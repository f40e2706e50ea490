namespace Game.Core;

/// <summary>A configuration entry with an id, by which others refer to it.</summary>
public class NSConfigObject : NSObject
{
    public int id { get; protected set; }

    public void initializeId(int id) => this.id = id;

    public override void initialize(Dictionary<string, object?>? parameters)
    {
        id = DictionaryConvert.intValue(parameters, "id");
        ReadAll(parameters);
    }

    /// <summary>The key becomes the id, even if the entry has a field for it.</summary>
    public override void initialize(string? key, Dictionary<string, object?>? parameters)
    {
        id = ObjectConvert.toInt(key);
        ReadAll(parameters);
    }
}
