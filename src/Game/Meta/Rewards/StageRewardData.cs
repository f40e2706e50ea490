namespace Game.Meta.Rewards;

/// <summary>Whether the player got what a stage gives once.</summary>
// TODO: stage rewards - saving them
public class StageRewardData
{
    public StageRewardConfig config { get; init; } = new();

    public bool claimed { get; set; }
}
