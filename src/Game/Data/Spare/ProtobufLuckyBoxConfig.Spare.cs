/*
 * Wraps this box in a reward list that is new on each call.
 */
namespace Game.Data;

partial class ProtobufLuckyBoxConfig
{
    public SimpleRewardListConfig convertToSimpleRewardListConfig()
    {
        var list = new SimpleRewardListConfig();
        list.addLuckyBox(this);
        return list;
    }
}
