namespace Game.Social;

/// <summary>The home of the clan.</summary>
// TODO: windows - clan
public sealed class ClanSceneWindow(ClanData clanData) : WindowWithoutLayout
{
    public ClanData clanData { get; } = clanData;
}
