namespace Game.Events.HD;

// TODO: events
public partial class HDVipRewardData
{
    public string desc { get; init; } = "";
}
