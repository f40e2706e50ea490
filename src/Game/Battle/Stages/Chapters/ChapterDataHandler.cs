namespace Game.Battle;

/// <summary>Loads the chapters of the main line, and the player's progress in them.</summary>
public sealed class ChapterDataHandler
    : SimpleChapterDataHandler<ChapterConfigRoot, ChapterDataRoot, ChapterDataHandler, ChapterConfig, ChapterData>
{
    public override string module => "chapter";
}

public sealed class ChapterConfigRoot : SimpleChapterConfigRoot<ChapterConfig>;

public sealed class ChapterDataRoot : SimpleChapterDataRoot<ChapterConfig, ChapterData, ChapterConfigRoot>;
