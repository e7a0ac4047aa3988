namespace LanternMarch.Tables;

/// <summary>How many enemies wait in a stage. From stage 51 on, the rows 50 to 59 repeat.</summary>
public sealed class EnemySpawn : TableBase<EnemySpawn, EnemySpawn.DataSet>
{
    public sealed class DataSet : DataBase
    {
        public Dictionary<int, Data> data = [];
    }

    /// <summary>Three groups, each with its count of every battle type.</summary>
    public sealed class Data
    {
        public int stageNo;
        public int G1_C_M, G1_C_R, G1_N_M, G1_N_R, G1_S;
        public int G2_C_M, G2_C_R, G2_N_M, G2_N_R, G2_S;
        public int G3_C_M, G3_C_R, G3_N_M, G3_N_R, G3_S;
    }

    public static Data? Get(int stageNo) => Find(Db.data, stageNo);
}
