namespace Game.Meta.Chapters;

public interface ISimpleChapterConfig
{
    int id { get; }
}
