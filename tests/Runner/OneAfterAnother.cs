// Clock, scenes and stores are one per program, so the tests of one process run one after another.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
