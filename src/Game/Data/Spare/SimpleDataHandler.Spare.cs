/*
 * Answers true for restartConfigRoot unless a subclass overrides it.
 */
namespace Game.Data;

partial class SimpleDataHandler<A, B, C>
{
    public virtual bool restartConfigRoot => true;
}
