namespace Game.Events;

/// <summary>A column of a ladder of rewards. Everybody has the free one; each of the others is bought once.</summary>
public enum RewardTrack { Free, Paid, Paid2 }

/// <summary>How one reward of a ladder is shown. The names are those of the pages of <c>TrackStripNode.status</c>.</summary>
public enum TrackStatus { Lock, Unlock, Claim }
