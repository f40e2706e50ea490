/*
 * Gives the first cap id, or 0 without any.
 */
namespace Game.Meta;

partial class VanityConfig
{
    public int capId => CapIds.FirstOrDefault();
}
