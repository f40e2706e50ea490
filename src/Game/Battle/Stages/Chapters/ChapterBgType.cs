namespace Game.Battle;

/// <summary>What a place is drawn with: pictures, a skeleton, or both.</summary>
public enum ChapterBgType { Sprite, Skeleton, Both }
