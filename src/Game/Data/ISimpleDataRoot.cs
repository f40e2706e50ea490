/*
 * Gives access to a root's configuration as an NSConfigObject, whatever the root's class.
 */
namespace Game.Data;

public interface ISimpleDataRoot
{
    NSConfigObject config { get; }
}
