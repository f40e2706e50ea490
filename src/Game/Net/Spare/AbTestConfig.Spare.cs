/*
 * Reads value anew at each access, so the result follows a later change.
 */
namespace Game.Net;

partial class AbTestConfig
{
    public bool isB => value == AbTestValue.b;
}
