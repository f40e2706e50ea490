/*
 * Ties chapter configuration and progress to one handler, and chooses PackToSvr, with which
 * DataHandler.SaveCacheData passes the table to packAction instead of storing it on the device.
 */
namespace Game.Data;

/// <summary>The base of modules with chapters.</summary>
public abstract class SimpleChapterDataHandler<A, B, C, D, E> : SimpleDataHandler<A, B, C>
    where A : SimpleChapterConfigRoot<D>, new()
    where B : SimpleChapterDataRoot<D, E, A>, new()
    where C : SimpleChapterDataHandler<A, B, C, D, E>, new()
    where D : SimpleChapterConfig, new()
    where E : SimpleChapterData<D, E>, new()
{
    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    public override string module => "SimpleChapter";
}
