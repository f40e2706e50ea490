/*
 * Holds the costume and skill tables and, once they are read, links each costume to its skills,
 * skipping ids without a row.
 */
namespace Game.Meta;

/// <summary>All costumes.</summary>
public sealed partial class VanityConfigRoot : SimpleConfigRoot<VanityConfig>
{
    [Read("cap")] public Dictionary<int, VanityCapConfig> caps { get; private set; } = [];

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        configList.ForEach(costume => costume.reload(this));
    }
}
