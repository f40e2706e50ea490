namespace Game.Battle;

/// <summary>What a place is shown with.</summary>
public enum ChapterBgType { Sprite, Skeleton, Both }
