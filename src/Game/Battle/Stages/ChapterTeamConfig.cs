using Game.Core;

namespace Game.Battle.Stages;

/// <summary>Foes that fight as a team.</summary>
// TODO: stages
public sealed class ChapterTeamConfig : NSConfigObject;
