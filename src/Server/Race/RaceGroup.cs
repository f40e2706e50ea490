namespace Server;

/// <summary>Up to twenty players who began at about the same stage.</summary>
/// <param name="Stage">Where its first player stood when he joined.</param>
/// <param name="Robot">Which of the event's robot definitions fills the free places.</param>
/// <param name="Ends">From then on nothing in it changes.</param>
internal sealed record RaceGroup(long Id, int Event, int Period, int Stage, int Robot, int Begins, int Ends);

/// <summary>A place in a race.</summary>
/// <param name="Score">A stage, counted from 1.</param>
internal sealed record Racer(int Score, RankGetUserModel Player);
