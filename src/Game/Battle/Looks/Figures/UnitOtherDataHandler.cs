/*
 * Loads the size data of units from a protobuf file and finds it by id, in one table for foes and
 * another for heroes.
 */
namespace Game.Battle;

/// <summary>The sizes of units, by their figure.</summary>
public sealed partial class UnitOtherDataHandler : DataHandler<UnitOtherDataHandler>
{
    public UnitOtherConfigRoot configRoot { get; private set; } = new();

    /// <summary>
    /// Null is the fallback for an id without an entry, so callers must check the result.
    /// </summary>
    public UnitOtherConfig? getFoeOtherConfig(int id) => configRoot.Foe.objectValue(id, null);

    public UnitOtherConfig? getHeroOtherConfig(int id) => configRoot.Hero.objectValue(id, null);

    protected override void OnInit()
    {
        _configRelativeURL = "unitOther.bytes";
        isProtobuf = true;
    }

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        configRoot = ParseProtobufConfig<UnitOtherConfigRoot>(textAsset) ?? new UnitOtherConfigRoot();
    }
}
