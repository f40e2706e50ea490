namespace Server;

/// <summary>Up to twenty players who began at about the same stage.</summary>
/// <param name="Stage">The first player's stage when he joined.</param>
/// <param name="Robot">The robot definition of the event that fills the free places.</param>
/// <param name="Ends">Nothing changes after this time.</param>
internal sealed record RaceGroup(long Id, int Event, int Period, int Stage, int Robot, int Begins, int Ends);

/// <summary>A participant of a race.</summary>
/// <param name="Score">The reached stage, counted from 1.</param>
internal sealed record Racer(int Score, RankGetUserModel Player);
