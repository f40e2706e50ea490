namespace Game.Meta;

/// <summary>The type of a chapter: the main one, or a group of trials.</summary>
public enum ChapterType
{
    Normal = 0,
    Trial1 = 1,
    Trial2 = 2,
    Trial3 = 3,
    Trial4 = 4,
    OtherTrial = 5,
    Clan = 6,
    InternalForce = 7,
}
