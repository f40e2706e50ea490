/*
 * Converts the loaded protobuf message into the types that the game uses; the root's reload copies
 * the module list and then reloads each item.
 */
using Google.Protobuf.Collections;

namespace Game.Events;

partial class JXHLConfigRoot : ISimpleProtobufConfigRoot<JXHLItemConfig>
{
    public MapField<int, JXHLItemConfig> configs => Items;

    public List<string> activeModule { get; private set; } = [];

    public void reload()
    {
        activeModule = [.. HdActiveModule];
        Items.Reload(static (id, item) => item.reload(id));
    }
}

partial class JXHLItemConfig
{
    public const string IAPType = "iap";
    public const string FreeType = "free";

    public int id { get; private set; }

    public SimpleRewardListConfig reward { get; private set; } = [];

    /// <summary>
    /// A Type that is neither constant makes the item neither sold nor free.
    /// </summary>
    public bool isIAP => Type == IAPType;

    public bool isFree => Type == FreeType;

    /// <summary>
    /// The id comes from the item's key in the map.
    /// </summary>
    public void reload(int id) => (this.id, reward) = (id, Reward.ToRewards());
}
