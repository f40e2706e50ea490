/*
 * Loads the replacement animations from a protobuf file and finds them by id. Foes and heroes have
 * separate tables, so the same id can stand in both.
 */
namespace Game.Battle;

/// <summary>Animations that units play instead of the requested ones.</summary>
public sealed partial class UnitAnimeDataHandler : DataHandler<UnitAnimeDataHandler>
{
    public UnitAnimeConfigRoot configRoot { get; private set; } = new();

    public UnitAnimeConfig? getFoeAnimeConfig(int id) => configRoot.Foe.objectValue(id, null);

    public UnitAnimeConfig? getHeroAnimeConfig(int id) => configRoot.Hero.objectValue(id, null);

    protected override void OnInit()
    {
        _configRelativeURL = "unitAnime.bytes";
        isProtobuf = true;
    }

    protected override void OnLoadConfig(TextAsset? textAsset)
    {
        base.OnLoadConfig(textAsset);
        // If parsing yields null, an empty root takes its place, so the lookups always have a root
        // to read.
        configRoot = ParseProtobufConfig<UnitAnimeConfigRoot>(textAsset) ?? new UnitAnimeConfigRoot();
    }
}
