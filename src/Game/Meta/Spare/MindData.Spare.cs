/*
 * Gets the coming health rate through its string key.
 */
namespace Game.Meta;

partial class MindData
{
    public double nextHealthRate => getNextValue("healthRate");
}
