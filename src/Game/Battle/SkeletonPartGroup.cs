namespace Game.Battle;

// TODO: colliders that follow a figure
public sealed class SkeletonPartGroup;
