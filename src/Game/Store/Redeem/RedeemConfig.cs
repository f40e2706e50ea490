namespace Game.Store;

partial class RedeemConfig
{
    public int id => Id;
    public string type => Type;
    public int limit => Limit;
    public int count => Count;
}
