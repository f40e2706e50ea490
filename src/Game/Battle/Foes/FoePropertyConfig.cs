using Game.Core;
using Game.Data.Configs;

namespace Game.Battle.Foes;

/// <summary>The body of a kind of foe.</summary>
// TODO: foes - configuration
public partial class FoePropertyConfig : NSConfigObject
{
    public int category { get; private set; }

    /// <summary>The classes that play its roles.</summary>
    public FoeCategoryConfig? categoryConfig { get; private set; }

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        base.initializeByParameters(parameters);
        category = parameters.intValue("category");
    }

    public void reload(FoeCategoryConfigRoot configRoot) => categoryConfig = configRoot.Config.objectValue(category, null);
}
