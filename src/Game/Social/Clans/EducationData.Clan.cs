namespace Game.State;

// TODO: clan
public partial class EducationData
{
    public ClanData clanData { get; } = new();
}
