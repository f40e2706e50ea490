namespace Game.Social;

/// <summary>What the clan does, a page for each thing.</summary>
// TODO: windows - clan
public sealed class ClanDetailWindow(ClanData clanData, string page = "") : WindowWithoutLayout
{
    public ClanData clanData { get; } = clanData;

    public string page { get; } = page;
}
