/*
 * Lets code read a chapter configuration's id without its concrete class.
 */
namespace Game.Meta;

public interface ISimpleChapterConfig
{
    int id { get; }
}
